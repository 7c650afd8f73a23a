import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

/** A vertical slider, as a finger, keys and a screen reader know it. */
export class Slider {
  constructor(
    private readonly page: Page,
    name: string,
    private readonly cursorSize: number,
  ) {
    this.element = page.getByRole('slider', { name })
  }

  readonly element

  /** What a screen reader says of its value. */
  value = () => this.element.getAttribute('aria-valuetext')

  /** The place on the line at a share of its length, from 0 at the bottom to 1 at the top. */
  async at(share: number) {
    const box = (await this.element.boundingBox()) ?? assert.fail('the slider is not drawn')
    const length = box.height - this.cursorSize
    return { x: box.x + box.width / 2, y: box.y + this.cursorSize / 2 + (1 - share) * length }
  }

  /** Waits until a finger there is heard: a new screen takes none where the last press was. */
  private async reach(share: number) {
    const { x, y } = await this.at(share)
    const box = (await this.element.boundingBox())!
    await this.element.hover({ position: { x: x - box.x, y: y - box.y } })
  }

  async touch(share: number) {
    await this.reach(share)
    await this.page.mouse.down()
    await this.page.mouse.up()
  }

  async drag(from: number, to: number) {
    const end = await this.at(to)
    await this.reach(from)
    await this.page.mouse.down()
    await this.page.mouse.move(end.x, end.y, { steps: 8 })
    await this.page.mouse.up()
  }
}
