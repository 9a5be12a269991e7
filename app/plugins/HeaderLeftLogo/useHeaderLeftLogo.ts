import { PluginType, usePlugins } from 'app/graphql/hooks/plugins/query';

/** The image that replaces the tenant's icon in the header. */
export function useHeaderLeftLogo() {
  const { isPluginActive, loading, data } = usePlugins({ type: PluginType.HeaderLeftLogo });
  const props = data[0]?.typeSpecificProps as { logoSrc?: string } | null | undefined;
  return { isHeaderLeftLogoActive: isPluginActive, loading, logoSrc: props?.logoSrc };
}
