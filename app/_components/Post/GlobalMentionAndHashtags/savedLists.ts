interface SavedMention {
  user_id: number;
  alias?: string;
}

type Content = { mentions?: unknown; tags?: unknown } | undefined;

/** The members that a saved post mentions. In a post that is being edited, `mentions` is a string instead. */
export function readMentions(content: Content): SavedMention[] {
  return Array.isArray(content?.mentions) ? content.mentions : [];
}

export function readTags(content: Content): string[] {
  return Array.isArray(content?.tags) ? content.tags : [];
}
