// Renders assets/drawings/<group>/<name>.svg to assets/images/<group>/<name>.webp.
// Usage: npm run pictures [-- group]. The results are committed, so only who redraws needs this
// (and the fonts Noto Sans CJK SC and Noto Serif CJK SC).
//
// A drawing's `width` and `height` are points. Its root may also carry:
//   data-scale="1"     pixels per point, instead of 3
//   data-format="png"  for pictures that leave the app (WeChat's thumbnails, the phone's icon)
// Shapes that several drawings share stand in assets/drawings/shared.svg: <use href="#id"/>.
const fs = require('node:fs');
const path = require('node:path');
const { launchChromium } = require('./launchChromium');

const DRAWINGS = path.join(__dirname, '../assets/drawings');
const IMAGES = path.join(__dirname, '../assets/images');
const LOSSY_QUALITY = 85;
const LOSSLESS_QUALITY = 100;

function listDrawings(group = '') {
  return fs
    .readdirSync(path.join(DRAWINGS, group), { recursive: true })
    .map((file) => path.join(group, file))
    .filter((file) => file.endsWith('.svg') && file !== 'shared.svg');
}

async function render(page, devTools, file) {
  const read = (name) => fs.readFileSync(path.join(DRAWINGS, name), 'utf8');
  await page.setContent(`<!doctype html><html lang="zh-CN">
    <style>svg { position: absolute; top: 0; left: 0; font-family: 'Noto Sans CJK SC' }</style>
    ${read(file)}${read('shared.svg')}`);
  const { format, ...size } = await page.evaluate(() => {
    const { width, height, dataset } = document.querySelector('svg');
    return {
      width: width.baseVal.value,
      height: height.baseVal.value,
      scale: Number(dataset.scale ?? 3),
      format: dataset.format ?? 'webp',
    };
  });
  const capture = async (quality) => {
    const options = { format, quality, clip: { x: 0, y: 0, ...size }, captureBeyondViewport: true };
    return Buffer.from((await devTools.send('Page.captureScreenshot', options)).data, 'base64');
  };

  // Flat drawings are often smaller without loss than with it.
  const lossless = await capture(LOSSLESS_QUALITY);
  const lossy = await capture(LOSSY_QUALITY);
  const picture = lossy.length < lossless.length ? lossy : lossless;

  const name = file.replace(/svg$/, format);
  fs.mkdirSync(path.dirname(path.join(IMAGES, name)), { recursive: true });
  fs.writeFileSync(path.join(IMAGES, name), picture);
  console.log(`${name}  ${Math.ceil(picture.length / 1024)} KB`);
}

async function renderPictures(group) {
  const files = listDrawings(group);
  const browser = await launchChromium({
    args: ['--disable-lcd-text', '--font-render-hinting=none'],
  });
  try {
    const page = await browser.newPage();
    // Playwright's own screenshots know no WebP.
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setDefaultBackgroundColorOverride', {
      color: { r: 0, g: 0, b: 0, a: 0 },
    });
    for (const file of files) await render(page, devTools, file);
  } finally {
    await browser.close();
  }
}

renderPictures(process.argv[2]).catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
