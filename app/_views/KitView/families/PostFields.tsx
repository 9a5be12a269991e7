/*
 * Renders the form fields of a post, for a new one and optionally for a saved one. The choice of
 * form picks which fields the new post shows, and the address decides whether a saved post is
 * loaded and shown twice, once per mode. Both paths nest the same three providers around the
 * fields: post, cover, then attachments in flight.
 */
import { Select } from 'app/_components/FormElements';
import { PostFormFields } from 'app/_components/Post';
import { InFlightAttachmentsContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { PostCoverContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/PostCoverContext';
import { PostContextMode, PostContextProvider } from 'app/_components/Post/PostContext';
import { Specimen } from 'app/_views/KitView/Specimen';
import { useForms } from 'app/graphql/hooks/forms';
import { usePost } from 'app/graphql/hooks/posts/query/usePost';
import { useState } from 'react';
import { useSearchParams } from 'react-router';

/** The fields of every form. With `?post=42`, the fields of that post in read and edit mode. */
export default function PostFields() {
  // Without the parameter, get returns null and Number(null) is 0; text such as 'abc' gives NaN.
  // Neither is greater than 0, so the saved post is left out in both cases.
  const postId = Number(useSearchParams()[0].get('post'));
  const { data: forms } = useForms();
  const [formId, setFormId] = useState<number>();
  // The user's choice wins. Until there is one, the first form of type 'discussion' is used, and
  // while the forms are still loading the result is undefined and no fields are rendered. Deriving
  // it here avoids copying loaded data into state. The number is also the key of NewPost, so
  // choosing another form mounts it afresh and drops what its providers held.
  const chosen = formId ?? forms?.find(({ type }) => type === 'discussion')?.id;
  return (
    <>
      <Specimen name="New post">
        <div style={{ width: 'min(37.5rem, calc(100vw - 2rem))' }}>
          <Select
            label="Form"
            padded
            value={chosen ?? ''}
            options={(forms ?? []).map(({ id, name }) => ({ value: id, label: name }))}
            onChange={(event) => setFormId(Number(event.target.value))}
          />
          {chosen && <NewPost key={chosen} formId={chosen} />}
        </div>
      </Specimen>
      {postId > 0 &&
        [PostContextMode.view, PostContextMode.edit].map((mode) => (
          <Specimen key={mode} name={mode}>
            <div style={{ width: 'min(37.5rem, calc(100vw - 2rem))' }}>
              <SavedPost postId={postId} mode={mode} />
            </div>
          </Specimen>
        ))}
    </>
  );
}

/**
 * Passes no saved post or mode to PostContextProvider, but tells the attachments provider that a
 * post is being added.
 */
function NewPost({ formId }: { formId: number }) {
  return (
    <PostContextProvider>
      <PostCoverContextProvider>
        <InFlightAttachmentsContextProvider mode={PostContextMode.add}>
          <PostFormFields formId={formId} />
        </InFlightAttachmentsContextProvider>
      </PostCoverContextProvider>
    </PostContextProvider>
  );
}

/**
 * Mounted once for reading and once for editing, each with its own set of providers, so state held
 * in them isn't shared between the two.
 */
function SavedPost({ postId, mode }: { postId: number; mode: PostContextMode }) {
  const { data: post } = usePost({ postId });
  // Covers loading, a post that couldn't be fetched and a post without a form, since the fields
  // need post.form.id. It has to follow the hook, as hooks must run on every render.
  if (!post?.form) return null;
  return (
    <PostContextProvider savedPost={post} mode={mode}>
      <PostCoverContextProvider>
        <InFlightAttachmentsContextProvider mode={mode}>
          <PostFormFields formId={post.form.id} />
        </InFlightAttachmentsContextProvider>
      </PostCoverContextProvider>
    </PostContextProvider>
  );
}
