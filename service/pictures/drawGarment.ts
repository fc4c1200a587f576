/** Flat sketches on a sheet of 200 × 300: the outline is filled, the seams are drawn over it. */
const CUTS = {
  dress: {
    outline:
      'M80 46Q100 68 120 46L134 52Q124 84 123 122L162 252Q100 270 38 252L77 122Q76 84 66 52Z',
    seams: 'M77 122H123M78 130H122M88 132L72 258M100 132V260M112 132L128 258',
  },
  blouse: {
    outline:
      'M85 76H115L146 90L174 196L156 201L138 132L141 222Q100 236 59 222L62 132L44 201L26 196L54 90Z',
    seams: 'M85 76L78 100L100 94L122 100L115 76L100 94ZM100 94V229M29 186L47 191M171 186L153 191',
  },
  sweater: {
    outline: 'M82 78Q100 94 118 78L150 92L176 204L157 209L140 138V218H60V138L43 209L24 204L50 92Z',
    seams:
      'M76 81Q100 106 124 81M60 207H140M84 102V207M100 106V207M116 102V207M27 193L46 198M173 193L154 198',
  },
  coat: {
    outline: 'M84 42H116L146 56L170 176L152 180L136 104L148 262H52L64 104L48 180L30 176L54 56Z',
    seams:
      'M84 42L72 76L106 130L128 76L116 42L100 92ZM106 130V262M61 142H139M60 152H140M68 182L84 190M132 182L116 190',
  },
  skirt: {
    outline: 'M70 76H130V90L166 224Q100 244 34 224L70 90Z',
    seams: 'M70 90H130M80 90L58 230M93 90L86 234M107 90L114 234M120 90L142 230',
  },
  trousers: {
    outline: 'M68 48H132L150 258H108L100 118L92 258H50Z',
    seams:
      'M67 60H133M100 60V104M80 60Q79 80 65 86M120 60Q121 80 135 86M82 96L71 258M118 96L129 258',
  },
  bag: {
    outline: 'M52 134H148L160 216Q160 226 150 226H50Q40 226 40 216Z',
    seams:
      'M72 134C72 66 128 66 128 134M79 134C79 76 121 76 121 134M48 164Q100 190 152 164M93 170H107V186H93Z',
  },
  hat: {
    outline: 'M64 152Q64 100 100 100T136 152Q180 164 180 178Q100 214 20 178Q20 164 64 152Z',
    seams: 'M64 152Q100 168 136 152M65 139Q100 154 135 139',
  },
  scarf: {
    outline:
      'M62 72Q100 48 138 72Q148 98 126 114L140 240H106L100 138L92 216H60L74 114Q52 98 62 72Z',
    seams:
      'M76 76Q100 62 124 76Q100 102 76 76M74 114Q100 126 126 114M100 120V138M105 228H139M61 204H93',
  },
  earrings: {
    outline:
      'M66 128C30 184 46 204 66 204S102 184 66 128ZM134 128C98 184 114 204 134 204S170 184 134 128Z',
    seams:
      'M66 128V104C66 88 50 88 50 104M134 128V104C134 88 118 88 118 104M56 180Q56 192 66 193M124 180Q124 192 134 193',
  },
};

/**
 * Follows the keys of the table, so a new entry there is accepted at once, provided that it has
 * both an outline and seams.
 */
export type Cut = keyof typeof CUTS;

/** The part of the sheet that each view shows. */
const VIEWS = { front: '0 0 200 300', detail: '45 60 110 165' };

/**
 * Returns a complete SVG document, unlike the drawings that return a Sheet for others to wrap. The
 * color fills the outline only.
 */
export function drawGarment(cut: Cut, color: string, view: keyof typeof VIEWS): string {
  const { outline, seams } = CUTS[cut];
  // Both views have sides of 2 to 3, like the picture of 600 × 900, so each fills it exactly. A
  // view with other proportions would be fitted and centred, and would show more than its own part
  // of the sheet. Lines grow with the view: a stroke of 1.1 becomes 3.3 pixels in "front", at a
  // scale of 3, and 6 pixels in "detail", at 600 / 110. The seams need their own fill of "none",
  // because SVG would otherwise fill the open curves with black.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="900" viewBox="${VIEWS[view]}">
  <rect width="200" height="300" fill="#f6f3ef"/>
  <g stroke="#242424" stroke-width="1.1" stroke-linejoin="round" stroke-linecap="round">
    <path d="${outline}" fill="${color}"/><path d="${seams}" fill="none"/>
  </g>
</svg>`;
}
