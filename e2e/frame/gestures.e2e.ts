import type { VectorAnimationProps } from '@/platform/views/VectorAnimation.types';
import type { PickerConfig } from '@/stores/app/PickerConfig';
import { CREATEDATEDATA } from '@/stores/style/CREATEDATEDATA';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { journeys } from '../support/journeys';

const journey = journeys();

async function openViewer(app: App, index: number) {
  await app.page.evaluate(async (first) => {
    const photos = [1, 2, 3, 4].map((n) => ({ url: `/pictures/posters/600/900/${n}.svg` }));
    (await window.workbench()).showFullscreenImage(first, photos);
  }, index);
  await app.sees(`${index + 1}/4`);
  // A modal that follows closely on another takes no touches at first.
  await app.page.locator('[aria-modal]').hover({ trial: true });
}

const photo = (app: App, n: number) => app.page.locator(`img[src*="/900/${n}.svg"]`);

/** Waits until a photo rests with this left edge and width. */
function photoRests(app: App, n: number, left: number, width: number) {
  return app.until(async () => {
    const box = await photo(app, n).boundingBox();
    return box && Math.abs(box.x - left) < 0.5 && Math.abs(box.width - width) < 0.5;
  });
}

// biome-ignore format: one line a gesture
journey('photos full screen, by touch', async (app) => {
  await app.startAs('visitor');
  const fingers = await Fingers.on(app.page);
  await openViewer(app, 2);
  await photoRests(app, 3, 0, 375);

  // A short drag falls back, a long one turns the page, and none goes past the last.
  await fingers.drag([[300, 400], [250, 400]]);
  await photoRests(app, 3, 0, 375);
  for (const _ of [1, 2]) {
    await fingers.drag([[300, 400], [60, 400]]);
    await photoRests(app, 4, 0, 375);
  }
  await app.sees('4/4');

  // The spot under the fingers stays there, and a drag now pans instead of paging.
  await fingers.drag([[150, 400], [100, 400]], [[250, 400], [300, 400]]);
  await photoRests(app, 4, -200, 750);
  await fingers.drag([[100, 400], [260, 400]]);
  await photoRests(app, 4, -40, 750);
  await fingers.doubleTap([100, 400]);
  await photoRests(app, 4, 0, 375);
  await fingers.doubleTap([100, 400]);
  await photoRests(app, 4, -150, 937.5);

  await app.page.touchscreen.tap(100, 400);
  await photo(app, 4).waitFor({ state: 'detached' });
  await openViewer(app, 0);
  await fingers.drag([[200, 300], [200, 500]]);
  await photo(app, 1).waitFor({ state: 'detached' });
});

journey('photos full screen, by mouse and keyboard', async (app) => {
  const { mouse, keyboard } = app.page;
  await app.startAs('visitor');
  await openViewer(app, 1);

  await mouse.move(50, 400);
  await mouse.down();
  await mouse.move(300, 400, { steps: 5 });
  await mouse.up();
  await photoRests(app, 1, 0, 375);
  await mouse.wheel(0, -250);
  await photoRests(app, 1, -300, 750);

  await keyboard.press('Escape');
  await photo(app, 1).waitFor({ state: 'detached' });
});

journey('a birthday on the wheel picker', async (app) => {
  const heard: unknown[][] = [];
  const sheet = app.page.getByRole('dialog');
  const shows = (label: string) => sheet.locator(`[aria-valuetext="${label}"]`);
  const config: PickerConfig = {
    data: CREATEDATEDATA(),
    defaultValue: ['1990年', '1月', '31日'],
    uiConfig: { pickerTitleText: '选择生日' },
  };
  async function open() {
    await app.page.evaluate(async (json) => {
      const tell = Reflect.get(window, 'tell');
      (await window.workbench()).stores.panelStore.showPickerWithConfig({
        ...JSON.parse(json),
        actions: {
          onSelected: (values) => tell('selected', values.join('')),
          onConfirm: (values) => tell('confirmed', values.join('')),
          onCancel: () => tell('cancelled'),
        },
      });
    }, JSON.stringify(config));
    await app.sees('选择生日');
  }
  await app.page.exposeFunction('tell', (...words: unknown[]) => heard.push(words));
  await app.startAs('visitor');
  await app.openRoute('AboutUs');

  await open();
  await sheet.getByText('2月', { exact: true }).tap();
  await shows('28日').waitFor();
  // Three rows up.
  await (await Fingers.on(app.page)).drag([
    [70, 780],
    [70, 648],
  ]);
  await shows('1993年').hover();
  await app.page.mouse.wheel(0, -100);
  await shows('1992年').waitFor();
  await app.tap('button', '确定');
  await sheet.waitFor({ state: 'detached' });

  await open();
  await shows('31日').waitFor();
  await app.tap('button', '取消');
  await open();
  await app.page.keyboard.press('Escape');
  // Beside wheels that she hasn't turned: they show what she never chose.
  await open();
  await app.page.locator('[aria-label="收起"]:not([aria-disabled])').tap();
  await sheet.waitFor({ state: 'detached' });
  expect(heard).toEqual([
    ['selected', '1990年2月28日'],
    ['selected', '1993年2月28日'],
    ['selected', '1992年2月28日'],
    ['confirmed', '1992年2月28日'],
    ['cancelled'],
    ['cancelled'],
    ['cancelled'],
  ]);

  // The back key was the picker's, and is the screen's again.
  await app.arrivesAt('AboutUs');
  await app.page.keyboard.press('Escape');
  await app.arrivesAt('Home');
});

/** A red square whose left edge goes from 0 to 100, ten points a frame. */
// biome-ignore format: a document
const source = {
  v: '5.1.7', fr: 20, ip: 0, op: 11, w: 120, h: 20,
  layers: [{
    ty: 1, sc: '#ff0000', sw: 20, sh: 20, ip: 0, op: 11, st: 0,
    ks: { p: { a: 1, k: [
      { t: 0, s: [0, 0, 0], o: { x: 0, y: 0 }, i: { x: 1, y: 1 } },
      { t: 10, s: [100, 0, 0] },
    ] } },
  }],
};

journey('a vector animation follows its progress, plays once or loops', async (app) => {
  const style = { width: 120, height: 20 };
  const show = (props: Partial<VectorAnimationProps>) =>
    app.page.evaluate(
      async (json) => (await window.workbench()).showAnimation(JSON.parse(json)),
      JSON.stringify({ source, style, ...props }),
    );
  const reaches = (isThere: (left: number) => boolean) =>
    app.until(async () => {
      const box = await app.page.locator('rect[fill="#ff0000"]').boundingBox();
      return box && isThere(Math.round(box.x));
    });
  await app.startAs('visitor');

  await app.page.evaluate(async (json) => {
    const { showAnimation, animationProgress } = await window.workbench();
    showAnimation({ ...JSON.parse(json), progress: animationProgress });
  }, JSON.stringify({ source, style }));
  for (const progress of [0.3, 1, 0]) {
    await app.page.evaluate(
      async (value) => (await window.workbench()).animationProgress.setValue(value),
      progress,
    );
    await reaches((left) => left === progress * 100);
  }
  await show({ progress: 0.6 });
  await reaches((left) => left === 60);
  await show({});
  await reaches((left) => left === 100);
  await show({ loop: true, frames: [0, 5] });
  await reaches((left) => left > 30 && left <= 50);
  await reaches((left) => left < 20);
});
