// Films the animated drawing assets/videos/guide.svg: guide.mp4, and its first frame as guide.webp.
// Usage: node scripts/renderGuideVideo.js. The results are committed, so only who redraws needs
// this (and ffmpeg). Every motion in the drawing must come full circle in its `data-seconds`.
const { execFileSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');
const { chromium } = require('playwright-core');
const { findChromium } = require('./findChromium');

const FILM = path.join(__dirname, '../assets/videos/guide');
const FRAMES_PER_SECOND = 24;

async function captureFrames(page) {
  await page.setContent(`<body style="margin: 0">${fs.readFileSync(`${FILM}.svg`, 'utf8')}`);
  const drawing = page.locator('svg');
  const { seconds, ...size } = await drawing.evaluate((svg) => {
    svg.pauseAnimations();
    const { width, height, dataset } = svg;
    return { seconds: dataset.seconds, width: width.baseVal.value, height: height.baseVal.value };
  });
  await page.setViewportSize(size);

  const frames = [];
  while (frames.length < seconds * FRAMES_PER_SECOND) {
    await drawing.evaluate((svg, at) => svg.setCurrentTime(at), frames.length / FRAMES_PER_SECOND);
    frames.push(await page.screenshot());
  }
  return frames;
}

function encode(frames, options, file) {
  const input = `-y -loglevel error -f image2pipe -framerate ${FRAMES_PER_SECOND} -i -`;
  execFileSync('ffmpeg', [...`${input} ${options}`.split(' '), file], {
    input: Buffer.concat(frames),
  });
  console.log(`${path.basename(file)}  ${Math.ceil(fs.statSync(file).size / 1024)} KB`);
}

async function renderGuideVideo() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const frames = await browser
    .newPage()
    .then(captureFrames)
    .finally(() => browser.close());

  const h264 = '-c:v libx264 -preset veryslow -crf 27 -aq-mode 3 -level 4.0 -movflags +faststart';
  // Left to guess the colour space, players would show other colours than the still.
  const colours =
    '-vf scale=out_color_matrix=bt709,format=yuv420p -colorspace bt709 -color_primaries bt709 -color_trc iec61966-2-1';
  encode(frames, `${h264} ${colours}`, `${FILM}.mp4`);
  encode(frames.slice(0, 1), '-c:v libwebp -quality 80', `${FILM}.webp`);
}

renderGuideVideo().catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
