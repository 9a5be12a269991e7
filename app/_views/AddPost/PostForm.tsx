import { PostFormFields } from 'app/_components/Post';
import { useForm } from 'app/graphql/hooks/forms';
import type { ReactNode } from 'react';

interface PostFormProps {
  formId: number;
  roomId?: number;
  /** What publishes the post; it comes with the fields, so that it doesn't jump when they do. */
  children: ReactNode;
}

export function PostForm({ formId, roomId, children }: PostFormProps) {
  const { data: form } = useForm({ formId });
  return (
    <>
      <PostFormFields formId={formId} roomId={roomId} />
      {form && children}
    </>
  );
}
