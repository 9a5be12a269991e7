import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons/faArrowUpRightFromSquare';
import { Checkbox, Container } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { CheckboxOption, ChoiceOption, TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import type { MenuLinkOptions } from './MenuLinkOptions';
import { ParameterMapping } from './ParameterMapping';
import { StyledFields, StyledRow } from './StyledFields';

const linkTypeOptions = [
  { value: 'external', label: 'New tab' },
  { value: 'wide', label: 'IFrame (requires https)' },
  { value: 'modal', label: 'Full screen modal' },
];

/** Where the link leads, how it opens, and which member data the page receives. */
export function AdvanceLinkSettings() {
  const { isExternalLink = true } = usePluginSettings().options as MenuLinkOptions;
  const externalLabel = (
    <>Is it external link ? {isExternalLink && <Glyph icon={faArrowUpRightFromSquare} />}</>
  );
  return (
    <StyledFields>
      <Container label="Advanced link settings">
        <StyledFields>
          <CheckboxOption name="isExternalLink" unset label={externalLabel} />
          {isExternalLink ? <ExternalLinkSettings /> : <RouteOption />}
        </StyledFields>
      </Container>
    </StyledFields>
  );
}

const RouteOption = () => (
  <TextOption name="routeAlias" label="Route (it will use inside Taluvren core App)" />
);

function ExternalLinkSettings() {
  const { isLinkInUserProfile = false } = usePluginSettings().options as MenuLinkOptions;
  return (
    <StyledFields>
      {!isLinkInUserProfile && <TextOption name="url" label="Link URL" />}
      <StyledRow>
        <CheckboxOption name="isLinkInUserProfile" label="Get this link from user profile ?" />
        {isLinkInUserProfile && <TextOption name="profileFieldName" label="User profile field" />}
      </StyledRow>
      <RouteOption />
      <StyledRow>
        <CheckboxOption name="sendSession" label="Send session (if this plugin is configured for SSO)" />
        <CheckboxOption name="includeSessionKey" label="Include session key" />
      </StyledRow>
      {!isLinkInUserProfile && (
        <>
          <StyledRow>
            <CheckboxOption name="isSSOLink" label="Is SSO link ?" />
            <SubmitWithPost />
          </StyledRow>
          <ParameterMapping />
        </>
      )}
      <CheckboxOption name="deepLink" unset label="Allow passing hash parameters (deep linking):" />
      <ChoiceOption name="screenType" label="Open this link in" unset="external" options={linkTypeOptions} />
    </StyledFields>
  );
}

function SubmitWithPost() {
  const { options, setOption } = usePluginSettings();
  const isPost = (options as MenuLinkOptions).submitType === 'POST';
  return (
    <Checkbox
      inlineLabel
      label="Submit with POST"
      checked={isPost}
      onChange={() => setOption({ name: 'submitType', value: isPost ? '' : 'POST' })}
    />
  );
}
