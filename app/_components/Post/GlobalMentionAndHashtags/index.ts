export { GlobalHashtag } from './GlobalHashtag/GlobalHashtag';
export { GlobalMention } from './GlobalMention';
export { GlobalMentionAndHashtagContextProvider } from './GlobalMentionAndHashtagContext';
