import { Controls } from '@e2e/support/Controls'
import { readMessage } from '@e2e/support/journey'

export class CoursesPage extends Controls {
  link = (name: string) => this.page.getByRole('link', { name })
  heading = (name: string) => this.page.getByRole('heading', { name })
  card = (course: string) => this.page.getByRole('button', { name: `${course} >>` })
  stepRows = () => this.page.getByTestId('courseStepsList').getByRole('button')

  async openAll() {
    await this.page
      .getByTestId('recommendedCourses')
      .getByRole('link', { name: 'See all: Support courses' })
      .click()
    await this.heading('All Courses').waitFor()
  }

  /** Reads the page that is on show, and presses the button at its end. */
  async finish(header: string, button = 'Continue') {
    await this.heading(header).waitFor()
    await readMessage(this.page)
    await this.button(button).click()
  }

  async askToStop(course: string) {
    await this.card(course).hover()
    const { x, y, width, height } = (await this.card(course).boundingBox())!
    await this.page.mouse.move(x + width - 30, y + height / 2)
    await this.page.mouse.down()
    await this.page.mouse.move(x + 30, y + height / 2, { steps: 10 })
    await this.page.mouse.up()
    await this.button(`Stop taking ${course}`).click()
  }
}
