/*
 * Shows the HTML of the first plug-in record in a full-screen modal until the member's settings or
 * the answer to the accept mutation report acceptance. The button starts the mutation. Its success
 * sets local state, which makes the next render return null, while its error stays in the mutation
 * hook and appears between the terms and the button.
 */
import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import { Error as ErrorBox } from 'app/_components/elements/Error';
import { Button } from 'app/_components/FormElements/NewButton';
import { sanitizeHTML } from 'app/_components/HTMLContent/sanitizeHTML';
import { Modal } from 'app/_components/Modals/NewModal';
import type { PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAcceptTermsAndConditions } from 'app/graphql/hooks/user/mutations/useAcceptTermsAndConditions';
import { useUserClientSettings } from 'app/graphql/hooks/user/query/useUserClientSettings';
import styled from 'app/theme/styled';
import { useState } from 'react';

/**
 * The modal's close handler. It changes no state, so a request to close leaves the terms open.
 */
const stay = () => undefined;

/** Covers the app until the member has accepted the tenant's terms. */
export default function TermsAndConditionsContent({ plugins }: { plugins: readonly PluginRecord[] }) {
  const { loading, data } = useUserClientSettings();
  const { acceptTermsAndConditions, error, loading: isSaving } = useAcceptTermsAndConditions();
  // Kept as state, since the mutation can't update a record that isn't in the cache.
  const [isAccepted, setAccepted] = useState(false);
  // While the settings load, nothing is drawn, so that the terms don't flash up for a member who
  // accepted them earlier. The return has to stay below the hooks, which React must call in the
  // same order in each render.
  if (loading || isAccepted || data.termsAndConditionsAccepted) return null;

  const { html = '' } = (plugins[0]?.typeSpecificProps ?? {}) as { html?: string };
  // A failure is shown below the terms.
  const accept = () =>
    acceptTermsAndConditions().then(
      ({ data: response }) =>
        setAccepted(response?.acceptTermsAndConditions.termsAndConditionsAccepted === true),
      () => undefined,
    );
  return (
    <Modal permanent fullScreen handleClose={stay} depth={0}>
      <StyledTerms>
        {/* biome-ignore lint/security/noDangerouslySetInnerHtml: it is sanitized */}
        <div dangerouslySetInnerHTML={{ __html: sanitizeHTML(html) }} />
        {error && <ErrorBox>{error.message}</ErrorBox>}
        <Button
          width="auto"
          text={<Translate id="accept" />}
          rightIcon={faCheck}
          loading={isSaving}
          onClick={() => void accept()}
        />
      </StyledTerms>
    </Modal>
  );
}

/**
 * Long terms scroll inside this box. With border-box, the padding counts towards the 100% height
 * instead of adding to it.
 */
const StyledTerms = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  gap: 1rem;
  box-sizing: border-box;
  height: 100%;
  padding: 1rem;
  overflow-y: auto;
`;
