/*
 * Renders a button that shows the installed content version and starts an update when pressed.
 * `useInstalledContent` supplies the version and whether there is a newer one, and the component
 * itself tracks only whether an update is running. Without a shell both values keep their initial
 * state, so a press just shows a message.
 */
import { faArrowsRotate } from '@fortawesome/free-solid-svg-icons/faArrowsRotate';
import { Loader } from 'app/_components/elements/NewLoader';
import { Button } from 'app/_components/FormElements';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { useSnackbar } from 'notistack';
import { useEffect, useState } from 'react';
import './shell';

/** Shows the installed content version of the phone app, and installs a newer one. */
export function NativeAppVersionManagement() {
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const notAvailable = useTranslate({
    id: 'native_update_not_available',
    defaultText: 'An update for the app is not currently available.',
  });
  const { versionLabel, updateIsAvailable } = useInstalledContent();
  const [isUpdating, setUpdating] = useState(false);

  const update = async () => {
    if (!updateIsAvailable) return void enqueueSnackbar(notAvailable);
    setUpdating(true);
    try {
      await window.hybridShell?.contentUpdate?.sync({ updateDialog: true, installMode: 'immediate' });
    } catch (error) {
      enqueueError(error);
    }
    // Also reached after a failure, since the `catch` doesn't rethrow. Otherwise the loader would
    // replace the button for good.
    setUpdating(false);
  };

  // The component stays mounted behind the loader, so the service isn't asked again and
  // `updateIsAvailable` keeps its value. After a failed update, the next press tries again.
  if (isUpdating) return <Loader isRelative size={40} />;
  return (
    <Button tertiary withBorder padded rightIcon={faArrowsRotate} onClick={() => void update()}>
      <StyledText>
        <Translate id="app_version" />
        <StyledVersionNumber>{versionLabel}</StyledVersionNumber>
      </StyledText>
    </Button>
  );
}

/** Asks the update service each time that it is opened. Until it responds, no update is offered. */
function useInstalledContent() {
  const [versionLabel, setVersionLabel] = useState('');
  const [updateIsAvailable, setAvailable] = useState(false);
  useEffect(() => {
    const service = window.hybridShell?.contentUpdate;
    // `null` means that nothing newer exists. A rejection is swallowed and leaves `false`, so a
    // failed check looks the same as no update.
    service?.checkForUpdate().then(
      (newer) => setAvailable(newer !== null),
      () => undefined,
    );
    // Independent of the check above: either may fail without affecting the other. Version 2.1.0
    // with the label v7 gives "2.1.0 - (v7)", and without a package the text stays empty.
    service?.getCurrentPackage().then(
      (installed) => installed && setVersionLabel(`${installed.appVersion} - (${installed.label})`),
      () => undefined,
    );
  }, []);
  return { versionLabel, updateIsAvailable };
}

const StyledText = styled(T5)`
  white-space: nowrap;
`;

const StyledVersionNumber = styled.span`
  margin-inline-start: 0.5rem;
`;
