import { Questionnaire } from './Questionnaire';

/** The measure editor and the pages around it. */
export class SizeScreens extends Questionnaire {
  get ruler() {
    return this.app.shown('ruler');
  }

  reads(centimetres: number) {
    return this.app.shown('ruler-value').getByText(`${centimetres}cm`).waitFor();
  }

  /** Waits for this measure's editor, with the ruler's opening scroll over. */
  async edits(title: string, offset: number) {
    await this.shows(title);
    await this.app.until(() =>
      this.ruler.evaluate((strip, left) => strip.scrollLeft === left, offset),
    );
  }

  /** Saves these editors as they open. */
  async saveEditors(...titles: string[]) {
    for (const title of titles) {
      await this.shows(title);
      await this.app.tap('button', '保存');
    }
  }

  /** Turns this field's wheel by one entry. */
  async raises(field: string) {
    const { page } = this.app;
    await page.getByRole('button', { name: field }).filter({ visible: true }).tap();
    await page.getByRole('slider').hover();
    await page.mouse.wheel(0, 50);
    await this.app.tap('button', '确定');
    await page.getByRole('button', { name: '取消' }).waitFor({ state: 'hidden' });
  }

  /** What each save has sent. */
  async saves() {
    return (await this.app.variablesOf('UpdateStyle')).map((variables) => variables?.input);
  }

  /** The next request with this field fails. Waits until the app knows. */
  async failsOnce(field: string, steps: () => Promise<unknown>) {
    const before = (await this.app.variablesOf(field)).length;
    await this.app.steer('next', { field, status: 500 });
    await steps();
    await this.app.until(async () => (await this.app.variablesOf(field)).length > before);
    await this.app.comesToRest();
  }
}
