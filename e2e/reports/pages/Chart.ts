import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'

import { appColors } from '@/ui/theme/colors'
import type { AppColor } from '@/ui/theme/colors'

type Box = { left: number; right: number; top: number; bottom: number }

const overlap = (one: Box, other: Box) =>
  one.left < other.right &&
  other.left < one.right &&
  one.top < other.bottom &&
  other.top < one.bottom

/** A chart as it is drawn; all is measured on the screen, as a reader would with a ruler. */
export class Chart {
  readonly picture: Locator

  constructor(
    private readonly page: Page,
    name: string,
  ) {
    this.picture = page.getByRole('img', { name: new RegExp(`^${name}(\\.|$)`) })
  }

  /** Each label with the box of its letters, which leave the top and the foot of their line free. */
  private async labels() {
    await this.picture.getByText(/\w/).first().waitFor()
    return this.picture.getByText(/\S/).evaluateAll((labels) =>
      labels.map((label) => {
        const letters = document.createRange()
        letters.selectNodeContents(label)
        const { left, right, top, bottom, height } = letters.getBoundingClientRect()
        const box = { left, right, top: top + height / 6, bottom: bottom - height / 6 }
        return { text: label.textContent, ...box }
      }),
    )
  }

  async assertReadable() {
    const labels = await this.labels()
    const { x, y, width, height } = (await this.picture.boundingBox())!
    labels.forEach((label, index) => {
      const { text, left, right, top, bottom } = label
      const isWhole = left >= x && right <= x + width + 0.5 && top >= y && bottom <= y + height
      assert.ok(isWhole, `"${text}" is cut`)
      const covered = labels.slice(0, index).find((other) => overlap(label, other))
      assert.ok(!covered, `"${text}" lies over "${covered?.text}"`)
    })
    assert.doesNotMatch(await this.picture.innerHTML(), /NaN|Infinity/)
  }

  /** "3 Jun", from left to right. */
  async days() {
    const texts = (await this.labels()).map(({ text }) => text).join(' ')
    return texts.match(/\b\d{1,2} [A-Z][a-z]{2}\b/g) ?? []
  }

  /** Turns a height on the page into a value, by two labels of the value axis. */
  private async ruler(labels: [string, string]) {
    const all = await this.labels()
    const [low, high] = labels.map((wanted) => {
      const { top, bottom } = all.find(({ text }) => text === wanted)!
      return { value: parseFloat(wanted), y: (top + bottom) / 2 }
    })
    return (y: number) => low.value + ((y - low.y) / (high.y - low.y)) * (high.value - low.value)
  }

  /** The lowest and the highest value that the band or the marks of a colour reach. */
  async reach(part: 'band' | AppColor, labels: [string, string]) {
    const valueAt = await this.ruler(labels)
    const testId = part === 'band' ? 'chartBand' : `chartMarks-${appColors[part]}`
    const { top, bottom } = await this.picture
      .getByTestId(testId)
      .evaluate((shape) => shape.getBoundingClientRect().toJSON())
    const dotRadius = part === 'band' ? 0 : 2
    return [valueAt(bottom - dotRadius), valueAt(top + dotRadius)]
  }

  /** Turns the wheel over the middle of the chart; upwards, with Ctrl, zooms in. */
  async turnWheel(distance: number, withCtrl = true) {
    await this.picture.hover()
    if (withCtrl) await this.page.keyboard.down('Control')
    await this.page.mouse.wheel(0, distance)
    await this.page.keyboard.up('Control')
    await this.page.waitForTimeout(300)
  }

  async drag(distance: number) {
    await this.picture.hover()
    const { x, y, width, height } = (await this.picture.boundingBox())!
    await this.page.mouse.down()
    await this.page.mouse.move(x + width / 2 + distance, y + height / 2, { steps: 8 })
    await this.page.mouse.up()
  }
}
