/*
 * Runs cleanPastedHTML on markup as different sources put it on the clipboard and compares the
 * result with the exact HTML expected. The table covers text, lists and tables, with one row per
 * source going through the same test body. Images have a test of their own, because their URLs
 * aren't compared as text but loaded and checked byte by byte. A DOM is needed, as both the
 * function and the image test parse HTML.
 */
import { expect, test } from 'vitest';
import { cleanPastedHTML } from './cleanPastedHTML';

/**
 * The bytes of the test picture as hex digits, two per byte, which is also how the RTF below holds
 * them.
 */
const PNG = '89504e470d0a1a0a';

/**
 * The expected HTML is what the DOM writes out, not what was pasted: #1F4E79 comes back as rgb(31,
 * 78, 121), and unquoted attributes get quotes. Only the Firefox row needs words, since its markup
 * has no white-space style. There the break in "High\nat noon" is also in the plain text and
 * becomes a br, while the one in "Low at\nsix" isn't and stays mere source formatting.
 */
const cases: [source: string, pasted: string, clean: string, words?: string][] = [
  [
    'a word processor document',
    `<html xmlns:o="urn:schemas-microsoft-com:office:office"><head><style>p.MsoNormal{margin:0}</style></head><body>
<!--StartFragment--><p class=MsoNormal style='margin:0cm;line-height:107%'><b><span lang=EN-GB style='font-size:14.0pt;color:#1F4E79'>Minutes</span></b><span style='color:black'> of May<o:p></o:p></span></p>
<p class=MsoListParagraph style='text-indent:-18pt;mso-list:l0 level1 lfo1'><span style='mso-list:Ignore'>1.<span>&nbsp;&nbsp;</span></span>Budget</p><p class=MsoListParagraph style='mso-list:l0 level2 lfo1'><span style='mso-list:Ignore'>·</span>Paint</p><p class=MsoListParagraph style='mso-list:l0 level1 lfo1'><span style='mso-list:Ignore'>2.</span>Boats</p><p class=MsoListParagraph style='mso-list:l1 level1 lfo2'><span style='mso-list:Ignore'>·</span>Ropes</p><!--EndFragment--></body></html>`,
    '<p><b><span style="color: rgb(31, 78, 121);">Minutes</span></b> of May</p>\n<ol><li>Budget<ul><li>Paint</li></ul></li><li>Boats</li></ol><ul><li>Ropes</li></ul>',
  ],
  [
    'numbered lists with paragraphs between their items',
    `<html xmlns:o="urn:schemas-microsoft-com:office:office"><body><h1 style='mso-list:l1 level1 lfo2'><span style='mso-list:Ignore'>1<span>&nbsp;&nbsp; </span></span>Boats</h1><p class=MsoListParagraph style='mso-list:l0 level1 lfo1'><span style='mso-list:Ignore'>1.</span>Paint</p><p class=MsoNormal>By May.</p><p class=MsoNormal><o:p>&nbsp;</o:p></p><p class=MsoListParagraph style='mso-list:l0 level1 lfo1'><span style='mso-list:Ignore'>2.<span>&nbsp;</span></span>Ropes</p><p class=MsoNormal>Or</p><p class=MsoListParagraph style='mso-list:l3 level1 lfo3'><span style='mso-list:Ignore'>a)</span>Chains</p><p class=MsoNormal>Soon.</p><p class=MsoListParagraph style='mso-list:l3 level1 lfo3'><span style='mso-list:Ignore'>b)</span>Buoys</p></body></html>`,
    '<h1>1 Boats</h1><ol><li>Paint</li></ol><p>By May.</p><p><br></p><ol start="2"><li>Ropes</li></ol><p>Or</p><ol><li>Chains</li></ol><p>Soon.</p><ol start="2"><li>Buoys</li></ol>',
  ],
  [
    'an email',
    `<html xmlns:o="urn:schemas-microsoft-com:office:office"><body>Hi <b>all</b>,<div><br></div><ul><li class=MsoListParagraph style='mso-list:l0 level1 lfo1'>Paint</li></ul><br class="Apple-interchange-newline"></body></html>`,
    '<p>Hi <b>all</b>,</p><p><br></p><ul><li>Paint</li></ul>',
  ],
  [
    'a spreadsheet',
    '<table width="128" style="width:96pt"><colgroup><col width="64"></colgroup><tr height="20"><td width="64" height="20" style="text-align:right">12,500.00</td></tr></table>',
    '<table><colgroup><col></colgroup><tbody><tr><td style="text-align: right;">12,500.00</td></tr></tbody></table>',
  ],
  [
    'a web chat',
    '<span style="color: red; white-space: pre-wrap">High at noon\nLow at six\n\n<b>Mind</b> the rocks</span>',
    'High at noon<br>Low at six<br><br><b>Mind</b> the rocks',
  ],
  [
    'a web chat copied in Firefox',
    '<div><b>High</b>\nat noon</div><div>Low at\n<b>six</b></div>',
    '<p><b>High</b><br>at noon</p><p>Low at\n<b>six</b></p>',
    'High\nat noon\nLow at six',
  ],
  [
    'a web page',
    '<meta charset="utf-8"><div class="card" id="x" style="background: #fff; font-family: Georgia"><div><h2 style="color: rgb(33, 37, 41)">Tides</h2><div>High at <span style="font-weight: 700">noon</span>, <a href="https://example.com/t" class="btn" onclick="x()">more</a></div></div></div>',
    '<h2>Tides</h2><p>High at <span style="font-weight: 700;">noon</span>, <a href="https://example.com/t">more</a></p>',
  ],
  [
    'an online document',
    '<b style="font-weight:normal" id="docs-internal-guid-1"><p dir="ltr" style="line-height:1.38"><span style="font-size:11pt;color:#000000;font-weight:400">Plain</span></p></b>',
    '<p>Plain</p>',
  ],
  [
    'a post in this app',
    '<p style="font-weight: 600">Ask <span class="fr-deletable fr-tribute"><button type="button" style="font: inherit"><span style="font-weight: bold">@tomas</span></button></span></p>',
    '<p>Ask <span class="fr-deletable fr-tribute">@tomas</span></p>',
  ],
  [
    'a comment in this app',
    '<div><button type="button" style="font-weight: bold">Tomas</button><button type="button" style="font-weight: bold">May 1</button></div><p>Aye</p>',
    '<p>Tomas May 1</p><p>Aye</p>',
  ],
];

// Without words the plain text is empty, so only a white-space style can turn line breaks into br
// elements, as in the web chat. No row has images, so the RTF can be empty.
test.each(cases)('cleanPastedHTML strips the layout from %s', (_source, pasted, clean, words = '') => {
  expect(cleanPastedHTML(pasted, { plainText: words, rtf: '', isImageEnabled: true })).toBe(clean);
});

test('pasted images become files that can be uploaded', async () => {
  // Local images take the RTF's pictures in order. The first file: image gets the only usable one,
  // the data: image brings its own bytes, and the second file: image finds none and has to go,
  // which leaves two.
  const pasted = `<p class="MsoNormal">a<img src="file:///C:/clip_image001.png"><img src="data:image/png;base64,iVBORw0KGgo="><img src="file:///C:/lost.png"></p>`;
  // The groups inside the picture hold text and hex digits of their own, such as 0a1b, that must
  // not end up in its bytes. The metafile after it is a fallback copy and must not become an image
  // either.
  const rtf = `{\\rtf1{\\*\\shppict{\\pict{\\*\\picprop{\\sp{\\sn a}}}\\picw9\\pngblip\\bliptag-7{\\*\\blipuid 0a1b}\r\n${PNG}}}{\\nonshppict{\\pict\\wmetafile8 0102}}}`;
  const page = document.createElement('div');
  page.innerHTML = cleanPastedHTML(pasted, { plainText: '', rtf, isImageEnabled: true });
  const images = Array.from(page.querySelectorAll('img'), ({ src }) => src);
  expect(images).toHaveLength(2);
  for (const source of images) {
    // Fetching the URL gives the bytes back whatever kind of URL the image has.
    const bytes = new Uint8Array(await (await fetch(source)).arrayBuffer());
    // Without the padding, a byte such as 0d would shrink to one digit and the strings would
    // differ.
    expect(Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('')).toBe(PNG);
  }
  // With images turned off, even the one that carries its own data is removed.
  expect(cleanPastedHTML(pasted, { plainText: '', rtf, isImageEnabled: false })).not.toContain('<img');
});
