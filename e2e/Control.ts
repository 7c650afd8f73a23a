import type { Told } from '../backend/analyticsRoutes'
import type { Fault } from '../backend/faults'
import type { Account, Service, TokenKind } from '../backend/state'

/** The stand-in's control address. */
export class Control {
  constructor(private readonly address: string) {}

  private async send(method: string, path: string, body?: unknown) {
    const answer = await fetch(`${this.address}/control/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    return answer.json()
  }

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
