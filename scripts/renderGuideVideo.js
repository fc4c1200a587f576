// Films animated drawings: assets/videos/<name>.svg becomes <name>.mp4, and its first frame <name>.webp.
// Usage: node scripts/renderGuideVideo.js [name…], such as "guide" (the default) or "totes/onboarding3".
// The results are committed, so only who redraws needs this (and ffmpeg).
//
// A drawing's `width` and `height` are pixels, both even, and `data-seconds` is its length. With
// `data-still="no"` it gets no picture. It moves by SMIL (<animate>), and may use the shapes of
// assets/drawings/shared.svg. A film that repeats must come full circle in its time.
const { execFileSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');
const { launchChromium } = require('./launchChromium');

const VIDEOS = path.join(__dirname, '../assets/videos');
const SHARED_SHAPES = path.join(__dirname, '../assets/drawings/shared.svg');
const FRAMES_PER_SECOND = 24;

async function captureFrames(page, film) {
  const read = (file) => fs.readFileSync(file, 'utf8');
  await page.setContent(`<html lang="zh-CN">
    <style>svg { position: absolute; top: 0; left: 0; font-family: 'Noto Sans CJK SC' }</style>
    ${read(`${film}.svg`)}${read(SHARED_SHAPES)}`);
  const drawing = page.locator('svg').first();
  const { seconds, still, ...size } = await drawing.evaluate((svg) => {
    svg.pauseAnimations();
    const { width, height, dataset } = svg;
    return {
      seconds: dataset.seconds,
      still: dataset.still,
      width: width.baseVal.value,
      height: height.baseVal.value,
    };
  });
  await page.setViewportSize(size);

  const frames = [];
  while (frames.length < seconds * FRAMES_PER_SECOND) {
    await drawing.evaluate((svg, at) => svg.setCurrentTime(at), frames.length / FRAMES_PER_SECOND);
    frames.push(await page.screenshot());
  }
  return { frames, hasStill: still !== 'no' };
}

function encode(frames, options, file) {
  const input = `-y -loglevel error -f image2pipe -framerate ${FRAMES_PER_SECOND} -i -`;
  execFileSync('ffmpeg', [...`${input} ${options}`.split(' '), file], {
    input: Buffer.concat(frames),
  });
  console.log(`${path.basename(file)}  ${Math.ceil(fs.statSync(file).size / 1024)} KB`);
}

async function renderFilm(page, film) {
  const { frames, hasStill } = await captureFrames(page, film);
  const h264 = '-c:v libx264 -preset veryslow -crf 27 -aq-mode 3 -level 4.0 -movflags +faststart';
  // Left to guess the colour space, players would show other colours than the still.
  const colours =
    '-vf scale=out_color_matrix=bt709,format=yuv420p -colorspace bt709 -color_primaries bt709 -color_trc iec61966-2-1';
  encode(frames, `${h264} ${colours}`, `${film}.mp4`);
  if (hasStill) encode(frames.slice(0, 1), '-c:v libwebp -quality 80', `${film}.webp`);
}

async function renderFilms(names) {
  const browser = await launchChromium();
  try {
    const page = await browser.newPage();
    for (const name of names) await renderFilm(page, path.join(VIDEOS, name));
  } finally {
    await browser.close();
  }
}

renderFilms(process.argv.length > 2 ? process.argv.slice(2) : ['guide']).catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
