const fs = require('node:fs');
const path = require('node:path');

const PARTS = 4;
/** For the browser's engine. */
const COMPILE_ALL = '//# allFunctionsCalledOnLoad\n';

/** In bytes. */
const LARGEST_ICON = 1024;

/**
 * Puts the small drawings into the scripts, as a phone's app has them with it. A tab or a heart that she
 * taps for the first time would else keep its old look until the new one has been fetched.
 */
function takeInIcons(folder) {
  const scripts = path.join(folder, '_expo/static/js/web');
  for (const name of fs.readdirSync(scripts)) {
    const file = path.join(scripts, name);
    const script = fs.readFileSync(file, 'utf8');
    const withIcons = script.replace(/"(\/assets\/[^"]+\.svg)"/g, (quoted, address) => {
      const drawing = fs.readFileSync(path.join(folder, address));
      if (drawing.length > LARGEST_ICON) return quoted;
      return `"data:image/svg+xml;base64,${drawing.toString('base64')}"`;
    });
    fs.writeFileSync(file, withIcons);
  }
}

/**
 * Cuts the script that an exported page starts with into a few. A browser compiles those side by
 * side while they load, where it would otherwise compile each function as the app first runs it.
 */
function splitStart(folder) {
  takeInIcons(folder);
  const page = path.join(folder, 'index.html');
  const html = fs.readFileSync(page, 'utf8');
  const [tag, address] = html.match(/<script src="([^"]*\/entry-[^"]*)" defer><\/script>/);
  const script = fs.readFileSync(path.join(folder, address), 'utf8');

  // Each module begins a line. The calls that start the app follow the last one.
  const end = script.search(/^__r\(/m);
  const parts = Array(PARTS).fill('');
  let length = 0;
  for (const module of script.slice(0, end).split(/^(?=__d\()/m)) {
    parts[Math.floor((PARTS * length) / end)] += module;
    length += module.length;
  }

  const scripts = [...parts.map((part) => COMPILE_ALL + part), script.slice(end)];
  const tags = scripts.map((text, index) => {
    const place = address.replace('entry', `entry${index}`);
    fs.writeFileSync(path.join(folder, place), text);
    return tag.replace(address, place);
  });
  fs.writeFileSync(page, html.replace(tag, tags.join('')));
  fs.rmSync(path.join(folder, address));
}

module.exports = { splitStart };
