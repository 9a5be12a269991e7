/*
 * Embeds the help desk in a frame and shows a loader until the frame has loaded. The frame is
 * mounted from the start, since it could not report its loading otherwise.
 */
import { Loader } from 'app/_components/elements';
import { CONFIG } from 'app/config';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { PageFrame } from 'app/plugins/PageFrame';
import { useState } from 'react';

/** The page where members write to the help desk. */
export function Support() {
  const { app_name: appName } = useAppSettings();
  const title = useTranslate({ id: 'support', extraProps: { appName } });
  // Goes from true to false once and is not set back, so later loads within the frame do not bring
  // the loader back.
  const [isLoading, setLoading] = useState(true);
  return (
    <>
      {isLoading && <Loader size={100} />}
      <PageFrame title={title} src={CONFIG.helpDeskUrl} onLoad={() => setLoading(false)} />
    </>
  );
}
