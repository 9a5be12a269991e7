/*
 * Looks on the server for content that was sent or left unsaved, so that a lost response can be
 * told from a lost request. For posts, findDraft narrows the list of drafts by title before it
 * loads candidates in full, while isAlreadyPublished compares with one known post. Comments are
 * looked up by loading their whole thread through listComments. Reads bypass the cache by default,
 * since a cached record wouldn't show what an unanswered request did.
 */
import type { ApolloClient } from '@apollo/client';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { GET_POST } from 'app/graphql/hooks/posts/query/getPost';
import { GET_POST_COMMENTS } from 'app/graphql/hooks/posts/query/getPostComments';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { type DraftInput, isCommentInput } from './DraftInput';

const MAX_CANDIDATES = 5;

/**
 * Finds a draft whose create request got no response: it may exist, and must not be created twice. Only a draft with
 * exactly the sent content counts.
 */
export async function findDraft(client: ApolloClient, sent: DraftInput) {
  if (sent.kind === 'comment') {
    const comments = await listComments(client, sent.postId);
    const found = comments?.find(({ draft, content }) => draft && content.body === sent.content.body);
    return found?.id ?? null;
  }
  // From here on the input belongs to a post, which is the type that isSameAs accepts.
  if (isCommentInput(sent)) return null;
  const { data } = await client.query({
    query: GET_POST_LIST,
    variables: { input: postListInput({ type: PostListType.drafts }) },
    fetchPolicy: 'no-cache',
  });
  const { title } = (sent.content ?? {}) as Content;
  // Titles in the list can contain entities, so "Tea &amp; cake" has to be decoded before it can
  // equal the typed "Tea & cake".
  const candidates = data?.getPostList.postList.filter(
    ({ content }) => decodeEntities(content.title ?? '') === title,
  );
  // An equal title isn't proof, so candidates are loaded one after the other until one matches in
  // full. The limit bounds the number of requests when many drafts share a title.
  for (const { id } of candidates?.slice(0, MAX_CANDIDATES) ?? []) {
    const response = await client.query({
      query: GET_POST,
      variables: { postId: id },
      fetchPolicy: 'no-cache',
    });
    if (response.data && isSameAs(response.data.getPost, sent)) return id;
  }
  return null;
}

/**
 * Whether a published post already has the unsaved content. The page may have been closed before it got the response.
 */
export async function isAlreadyPublished(client: ApolloClient, postId: number | null, unsaved: DraftInput) {
  if (postId === null || isCommentInput(unsaved)) return false;
  const options = { query: GET_POST, variables: { postId }, fetchPolicy: 'no-cache' as const };
  // A failed read ends as false, so content is never reported as published without a record to
  // compare it with.
  const response = await client.query(options).catch(() => undefined);
  const content = response?.data?.getPost.content;
  if (!content) return false;
  const { title, form = {}, attachments, ...others } = (unsaved.content ?? {}) as Content;
  const texts = textsOf(content.form);
  // Only what the unsaved content mentions is compared. Fields other than title, form and
  // attachments can't be checked here, so their presence alone gives false. An emptied text, '',
  // equals one that the post lacks, while a value that isn't a string never matches.
  return (
    Object.keys(others).length === 0 &&
    (title === undefined || title === decodeEntities(content.title)) &&
    Object.entries(form as Fields).every(([name, { value }]) => value === (texts[name] ?? '')) &&
    (!attachments || haveSameFiles(attachments, content.attachments))
  );
}

/** Whether the comment still exists on the server. */
export async function commentExists(client: ApolloClient, postId: number, commentId: number) {
  const comments = await listComments(client, postId);
  // Gives undefined instead of false when the query returned no data, so a caller can tell
  // "unknown" from "gone".
  return comments?.some(({ id }) => id === commentId);
}

/**
 * With 'no-cache' the result stays out of Apollo's cache; 'network-only' also asks the server but
 * updates the cached thread.
 */
export async function listComments(
  client: ApolloClient,
  postId: number,
  fetchPolicy: 'no-cache' | 'network-only' = 'no-cache',
) {
  const options = { query: GET_POST_COMMENTS, variables: { postId }, fetchPolicy };
  return (await client.query(options)).data?.getPostComments;
}

interface Content {
  title?: string | null;
  form?: unknown;
  attachments?: readonly { id: unknown }[];
}

type Fields = Record<string, { value?: unknown }>;

interface Post {
  isPrivate: boolean;
  folder: { id: number } | null;
  content: Content;
}

function isSameAs({ isPrivate, folder, content }: Post, sent: Exclude<DraftInput, { kind: 'comment' }>) {
  const isSamePlace = sent.kind === 'post' ? folder?.id === sent.folderId : isPrivate;
  const { form, attachments = [] } = (sent.content ?? {}) as Content;
  // The names of both sides are joined so that a text on only one of them counts as a difference:
  // with a and b saved but only a sent, b is compared with undefined and the result is false.
  const texts = { ...textsOf(content.form), ...textsOf(form) };
  return (
    isSamePlace &&
    Object.keys(texts).every((name) => textsOf(content.form)[name] === textsOf(form)[name]) &&
    haveSameFiles(attachments, content.attachments)
  );
}

/**
 * Compares ids in order as text: [1, 2] becomes "1,2", which differs from "2,1". A missing list
 * becomes "undefined", so it equals another missing list but not an empty one.
 */
const haveSameFiles = (some: Content['attachments'], others: Content['attachments']) =>
  String(some?.map(({ id }) => id)) === String(others?.map(({ id }) => id));

/** The texts that the member typed. Other values are stored in a different format. */
function textsOf(form: unknown) {
  // Empty strings are dropped too, so a cleared field and an absent one look the same to isSameAs.
  const entries = Object.entries((form ?? {}) as Fields);
  return Object.fromEntries(
    entries.flatMap(([name, { value }]) => (typeof value === 'string' && value ? [[name, value]] : [])),
  );
}
