import type { Told } from '@backend/core/analyticsRoutes'
import type { Fault } from '@backend/core/faults'
import type { Account, Service, TokenKind } from '@backend/core/state'

/** The stand-in's control address. */
export class Control {
  constructor(private readonly address: string) {}

  private async exchange(method: string, path: string, body?: unknown, token = '') {
    const answer = await fetch(`${this.address}/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status} ${await answer.text()}`)
    return answer.json()
  }

  /** A request to the control address; a feature's own steering is built on it. */
  send = (method: string, path: string, body?: unknown) =>
    this.exchange(method, `control/${path}`, body)

  /** A request to the service itself, as from another phone of the patient. */
  async sendAs(email: string, method: string, path: string, body?: unknown) {
    return this.exchange(method, path, body, (await this.issueTokens(email)).accessToken)
  }

  issueTokens = (email: string): Promise<{ accessToken: string; refreshToken: string }> =>
    this.send('POST', `tokens/${email}`)
  now = (): Promise<number> => this.send('GET', 'clock')
  advanceClock = (milliseconds: number) => this.send('POST', 'clock', { milliseconds })

  /** The one-time code last sent to an account. */
  async code(email: string): Promise<string> {
    return (await this.send('GET', `codes/${email}`)).code
  }

  /** The requests received so far, as "GET /api/v1/current". */
  requests = (): Promise<string[]> => this.send('GET', 'requests')
  /** What the analytics and crash-reporting services have heard. */
  told = (): Promise<Told> => this.send('GET', 'told')
  forgetRequests = () => this.send('DELETE', 'requests')
  fail = (...faults: Fault[]) => this.send('PUT', 'faults', faults)
  heal = () => this.fail()
  changeService = (service: Partial<Service>) => this.send('PATCH', 'service', service)
  changeTokens = (kind: TokenKind, change: 'expire' | 'revoke') =>
    this.send('POST', 'tokens', { kind, change })
  account = (email: string): Promise<Account> => this.send('GET', `accounts/${email}`)
  changeAccount = (email: string, account: Partial<Account>) =>
    this.send('PATCH', `accounts/${email}`, account)
}
