/** A mention or hashtag as the editor has always stored it, including the white space around the text. */
const suggested = (text: string) =>
  `<span class="fr-deletable fr-tribute">\n${'\t'.repeat(12)}${text}\n${'\t'.repeat(11)}</span>&nbsp;`;

/**
 * An image held in the text itself, for the second picture of the `pictures` entry. The browser
 * can show it without a request, whereas the first picture has `INLINE_IMAGE:42` as its source,
 * which is a reference and not image data. The two also differ in how they are sized: this one by
 * `width` and `height` attributes, the other by an inline style, so the entry covers both forms.
 * The constant has to stand above `storedTexts`, whose template strings read it as soon as the
 * module loads.
 */
const PIXEL =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==';

/** Texts as servers store them, written by this editor and earlier ones. */
export const storedTexts: Record<string, string> = {
  'a mention': `<p>Thanks ${suggested('@tomas')}for the photos, and ${suggested('@greta')}for the boat.</p>`,
  'hashtags and emoji': `<p>${suggested('#safety')}first of all <span class="fr-deletable fr-tribute">😀</span>&nbsp;<span class="fr-deletable">👍</span>&nbsp;</p>`,
  formatting:
    '<p><strong>Bold</strong> <em>italic</em> <u>under</u> <s>struck</s> H<sub>2</sub>O, x<sup>2</sup>, <span style="font-size: 24px; color: rgb(184, 49, 47); background-color: rgb(250, 197, 28);">large</span></p><p style="text-align: center;">Centre</p><p style="margin-left: 40px;">Indented</p><hr><p><br></p>',
  'older formatting':
    '<div align="center"><font color="#aa3333" size="4">Summer party</font></div><center><b>Saturday</b></center><p><strike>Friday</strike> <tt>19:00</tt></p>',
  lists:
    '<ol><li>Cast off</li><li>Steer<ul><li>port</li><li>starboard</li></ul></li></ol><ul style="list-style-type: square;"><li>Moor</li></ul>',
  'a table':
    '<table style="width: 100%;" class="fr-alternate-rows"><thead><tr><th colspan="2" style="background-color: rgb(239, 239, 239);">Sailings</th></tr></thead><tbody><tr><td style="width: 50%;">North pier</td><td style="width: 50%;">07:40</td></tr><tr><td>South pier<br></td><td>08:15</td></tr></tbody></table>',
  code: '<pre><code><span class="hljs-keyword">const</span> knots = <span class="hljs-number">12</span>;\n  sail(knots &lt; <span class="hljs-number">20</span>);</code></pre><pre class="fr-deletable fr-tribute"><code>npm start</code></pre><p>Run <code>tide --now</code> first.</p>',
  pictures: `<p><img src="INLINE_IMAGE:42" class="fr-fic fr-dib" style="width: 300px;"></p><p><img src="${PIXEL}" width="40" height="40" alt="A pixel"></p>`,
  links:
    '<p>Read <a href="/rooms/3/posts/12-tide-table" target="_blank" rel="noopener noreferrer">the tide table</a>, call <a href="tel:+15550100">the harbour</a> or see https://example.com/weather?day=1, then go.</p>',
  'from a word processor':
    '<p class="MsoNormal" style="margin: 0cm 0cm 8pt; line-height: 107%; font-family: Calibri, sans-serif;"><b><span lang="EN-GB" style="color: #1F4E79;">Minutes</span></b></p><p class="MsoListParagraph" style="margin-left: 36pt; text-indent: -18pt;"><span style="font-family: Symbol;">·<span style="font: 7pt &quot;Times New Roman&quot;;">&nbsp;&nbsp; </span></span>Budget</p>',
  'a framed page':
    '<p>Join in:</p><iframe width="560" height="200" src="https://forms.example.com/survey" frameborder="0" allowfullscreen=""></iframe><p>Thanks</p>',
  'a style sheet':
    '<style>.card { padding: 8px; border: 1px solid teal; }</style><div class="card" id="welcome"><h2>Welcome</h2><p>aboard</p></div>',
  'a page of its own':
    '<htmlcode><style>body { color: teal; }</style><h1 onclick="greet()">Hello</h1><script>function greet() { if (1 < 2) alert("hi"); }</script><form action="/survey"><input name="a"></form></htmlcode>',
};
