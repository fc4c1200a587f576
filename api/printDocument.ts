const WIDEST_FIELD = 80;

/** Arguments, a brace, the end of a line, or what stands between these. */
const PIECES = /\([^)]*\)|[{}\n]|[^(){}\n]+/g;

/** Commas in an object belong to a single argument. */
const BETWEEN_ARGUMENTS = /\s*\n\s*|,\s*(?![^{]*})/;

/**
 * What the GraphQL client would send for a document: its text, with the type's name added to each
 * selection. The client parses it for that, and walks the result many times over, which kept a
 * phone busier than all the rest of a request.
 */
export function printDocument(source: string): string {
  const lines: string[] = [];
  let field = '';
  /** For each selection around the current field, whether it lacks the type's name. */
  const open: boolean[] = [];
  const indent = (depth: number) => '  '.repeat(depth);

  function addLine(line: string) {
    if (line.trim()) lines.push(indent(open.length) + line.trim());
    if (/\b__/.test(line)) open[open.length - 1] = false;
    field = '';
  }

  function arrange(list: string) {
    const args = list.slice(1, -1).trim().split(BETWEEN_ARGUMENTS);
    const line = `(${args.join(', ')})`;
    if (open.length === 0 || field.trim().length + line.length <= WIDEST_FIELD) return line;
    const between = `\n${indent(open.length + 1)}`;
    return `(${between}${args.join(between)}\n${indent(open.length)})`;
  }

  for (const piece of source.replace(/#.*/g, '').match(PIECES) ?? []) {
    if (piece === '{') {
      const lacksName = open.length > 0 || field.trim().startsWith('fragment');
      if (open.length === 0 && lines.length > 0) lines.push('');
      addLine(`${field.trim()} {`);
      open.push(lacksName);
    } else if (piece === '}') {
      addLine(field);
      if (open.at(-1)) addLine('__typename');
      open.pop();
      addLine('}');
    } else if (piece === '\n') {
      addLine(field);
    } else {
      field += piece.startsWith('(') ? arrange(piece) : piece;
    }
  }
  return lines.join('\n');
}
