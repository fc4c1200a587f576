import type { App } from './App';

/** The pages of the onboarding and of the persona questionnaire. The page's clock must be installed. */
export class Questionnaire {
  constructor(protected readonly app: App) {}

  private option(role: 'radio' | 'checkbox', name: string, question?: string) {
    const { page } = this.app;
    const named = { name: question, exact: true };
    const scope = question
      ? page.getByRole('radiogroup', named).or(page.getByRole('group', named))
      : page;
    return scope.getByRole(role, { name, exact: true });
  }

  /** Waits until the page with this title has slid in. */
  shows(title: string) {
    const heading = this.app.page.getByRole('heading', { name: title, exact: true });
    return this.app.until(async () => (await heading.boundingBox())?.x.toFixed().match(/^\d\d$/));
  }

  choose(name: string, question?: string) {
    return this.option('radio', name, question).tap();
  }

  /** The same option in each row of the page. */
  async chooseInAll(name: string) {
    await this.option('radio', name).first().waitFor();
    for (const option of await this.option('radio', name).all()) await option.tap();
  }

  async tick(...names: string[]) {
    for (const name of names) await this.option('checkbox', name).tap();
  }

  isChosen(name: string, question?: string) {
    return this.option('radio', name, question).isChecked();
  }

  /** Opens the wheel of each field and takes the entries at which it opens. */
  async acceptWheels(...fields: string[]) {
    for (const field of fields) {
      await this.app.page.getByRole('button', { name: field }).tap();
      await this.app.page.getByRole('button', { name: '确定' }).last().tap();
      await this.app.page.getByRole('button', { name: '取消' }).waitFor({ state: 'hidden' });
    }
  }

  /** Lets the pause between two moves pass first. */
  async press(button: string) {
    await this.app.page.clock.fastForward(1000);
    await this.app.page.getByRole('button', { name: button, exact: true }).tap();
  }

  async next(title: string) {
    await this.press('下一步');
    await this.shows(title);
  }

  /** All that her analytics profile was told. */
  async profile(): Promise<Record<string, unknown>> {
    const calls = (await this.app.sdkCalls()).filter(({ method }) => method === 'profileSet');
    return Object.assign({}, ...calls.map(({ args }) => args[0]));
  }
}
