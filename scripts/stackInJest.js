// For Jest. Expo's preset finds a package's stand-ins by the files on the stack, and this package takes the
// parentheses out of their paths, as in a folder "mivora-main (1)".
const parser = require('error-stack-parser');

parser.extractLocation = (place) => /^\(?(.+?)(?::(\d+))?(?::(\d+))?\)?$/.exec(place).slice(1);
