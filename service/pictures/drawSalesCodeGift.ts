/** The app writes the giver's name at y = 61, and takes taps on the cross and on the button. */
export const drawSalesCodeGift = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="282" height="268" viewBox="0 0 282 268">
  <linearGradient id="ground" x2="0" y2="1"><stop stop-color="#f58560"/><stop offset="1" stop-color="#e85c40"/></linearGradient>
  <rect width="282" height="268" rx="12" fill="url(#ground)"/>
  <path d="m251 29 12 12m0-12-12 12" stroke="#fff" stroke-width="1.4" stroke-linecap="round"/>
  <path d="M44 96h194q6 0 6 6v28a8 8 0 0 0 0 16v28q0 6-6 6H44q-6 0-6-6v-28a8 8 0 0 0 0-16v-28q0-6 6-6z" fill="#fff"/>
  <path d="M116 108v60" stroke="#f3cfc6" stroke-dasharray="3 3"/>
  <rect x="38" y="202" width="206" height="42" rx="21" fill="#f9efed"/>
  <g font-family="sans-serif" font-weight="700">
    <text x="142" y="47" font-size="22" font-family="'Noto Serif CJK SC', serif" letter-spacing="2" text-anchor="middle" fill="#fff">见面礼</text>
    <text x="80" y="150" font-size="34" text-anchor="middle" fill="#e85c40">+1</text>
    <text x="130" y="134" font-size="16" fill="#242424">加衣券</text>
    <text x="130" y="155" font-size="11" font-weight="400" fill="#989898">衣箱可多选1件衣服</text>
    <text x="142" y="229" font-size="15" letter-spacing="2" text-anchor="middle" fill="#e85c40">加入会员去使用</text>
  </g>
</svg>`;
