/*
 * Renders the mentions and hashtags of one sample post in view mode and in edit mode. The post is
 * put straight into the post context, so nothing is fetched.
 */
import {
  GlobalHashtag,
  GlobalMention,
  GlobalMentionAndHashtagContextProvider,
} from 'app/_components/Post/GlobalMentionAndHashtags';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { NO_POST, PostContext } from 'app/_components/Post/PostContext/usePostContextState';
import { Specimen } from 'app/_views/KitView/Specimen';

/**
 * The tags include an ampersand and a space, so more than plain words gets displayed.
 */
const POST = {
  id: 1,
  content: {
    mentions: [
      { user_id: 1, alias: 'ines' },
      { user_id: 2, alias: 'tomas' },
    ],
    tags: ['safety', 'R&D', 'summer party'],
  },
};

/**
 * The spread comes first so that mode and saved replace the values in NO_POST.
 */
export default function PostMentions() {
  return [PostContextMode.view, PostContextMode.edit].map((mode) => (
    <Specimen key={mode} name={mode}>
      <PostContext value={{ ...NO_POST, mode, saved: POST }}>
        <GlobalMentionAndHashtagContextProvider>
          <div>
            <GlobalMention />
            <GlobalHashtag />
          </div>
        </GlobalMentionAndHashtagContextProvider>
      </PostContext>
    </Specimen>
  ));
}
