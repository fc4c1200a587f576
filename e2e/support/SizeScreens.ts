import type { App } from './App';
import { Questionnaire } from './Questionnaire';

/** The measure editor and the pages around it. */
export class SizeScreens extends Questionnaire {
  constructor(private readonly phone: App) {
    super(phone);
  }

  get ruler() {
    return this.phone.shown('ruler');
  }

  reads(centimetres: number) {
    return this.phone.shown('ruler-value').getByText(`${centimetres}cm`).waitFor();
  }

  /** Waits for this measure's editor, with the ruler's opening scroll over. */
  async edits(title: string, offset: number) {
    await this.shows(title);
    await this.phone.until(() =>
      this.ruler.evaluate((strip, left) => strip.scrollLeft === left, offset),
    );
  }

  /** Saves these editors as they open. */
  async saveEditors(...titles: string[]) {
    for (const title of titles) {
      await this.shows(title);
      await this.phone.tap('button', '保存');
    }
  }

  /** What each save has sent. */
  async saves() {
    return (await this.phone.variablesOf('UpdateStyle')).map((variables) => variables?.input);
  }

  /** The next request with this field fails. Waits until the app knows. */
  async failsOnce(field: string, steps: () => Promise<unknown>) {
    const before = (await this.phone.variablesOf(field)).length;
    await this.phone.steer('next', { field, status: 500 });
    await steps();
    await this.phone.until(async () => (await this.phone.variablesOf(field)).length > before);
    await this.phone.comesToRest();
  }
}
