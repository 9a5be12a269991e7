import { MessageHTMLContent } from 'app/_components/HTMLContent';
import { storedTexts } from 'app/testing/storedTexts';
import { Specimen } from '../Specimen';

const FILES = [{ id: 42, url: '/logo.svg' }];

export default function StoredTexts() {
  return Object.entries(storedTexts).map(([name, text]) => (
    <Specimen key={name} name={name}>
      <MessageHTMLContent textContent={text} inlineAttachments={FILES} />
    </Specimen>
  ));
}
