/*
 * Renders the stored sample texts as message content, one specimen per entry, named after its key.
 * An entry added to storedTexts appears here without further change.
 */
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import { Specimen } from 'app/_views/KitView/Specimen';
import { storedTexts } from 'app/testing/storedTexts';
import styled from 'app/theme/styled';

/**
 * One list, passed to all the texts.
 */
const FILES = [{ id: 42, url: '/logo.svg' }];

export default function StoredTexts() {
  return Object.entries(storedTexts).map(([name, text]) => (
    <Specimen key={name} name={name}>
      <StyledText>
        <MessageHTMLContent textContent={text} inlineAttachments={FILES} />
      </StyledText>
    </Specimen>
  ));
}

const StyledText = styled.div`
  width: 26rem;
  max-width: 100%;
`;
