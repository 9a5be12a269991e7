import { PostFormFields } from 'app/_components/Post';
import { useForm } from 'app/graphql/hooks/forms';
import type { ReactNode } from 'react';

interface PostFormProps {
  formId: number;
  roomId?: number;
  /** The publish button. It appears together with the fields, so that they don't push it down. */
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
