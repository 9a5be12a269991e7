/*
 * Collects a name, an email address and a rich text message, and sends them as one access request.
 * The two inputs are read from the form at submit, while the editor's content is kept in state.
 * Afterwards the sign-in form opens and a toast there tells the outcome.
 */
import { RichTextEditor } from 'app/_components/FormElements/RichTextEditor';
import { ToastVariant } from 'app/_components/ToastNotifications';
import { loginRoutes } from 'app/_helpers/router/loginRoutes';
import { useLoginToast } from 'app/_views/LoginView/useLoginToast';
import { useRequestAccess } from 'app/graphql/hooks/session';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { type SubmitEvent, useState } from 'react';
import { useNavigate } from 'react-router';
import { FormContainer } from './FormContainer';
import { FormError } from './FormError';
import { Field, SubmitButton } from './fields';
import { Link } from './Link';
import { readFields } from './readFields';

/** Requests access for people who don't belong to any organization yet. */
export default function AccessForm() {
  const { requestAccess, loading, error } = useRequestAccess();
  // Filled by the editor's onChange, since readFields is only asked for the named inputs.
  const [message, setMessage] = useState('');
  const showToast = useLoginToast();
  const navigate = useNavigate();
  const question = useTranslate({ id: 'how_can_we_help' });
  const thanks = useTranslate({ id: 'contact_you_shortly' });

  const onSubmit = async (event: SubmitEvent<HTMLFormElement>) => {
    event.preventDefault();
    // The fields are read before anything is awaited, while the submit event is still being
    // handled.
    const result = await requestAccess({ ...readFields(event, 'name', 'email'), message });
    // Runs after success and failure alike. This form and its FormError disappear with it, so the
    // result has to be told by a toast.
    void navigate(loginRoutes.login);
    if (result.success) showToast(thanks);
    else if (result.error) showToast(result.error.message, ToastVariant.error);
  };

  return (
    <FormContainer>
      <form onSubmit={(event) => void onSubmit(event)}>
        <Field name="name" phrase="name" />
        <Field type="email" name="email" phrase="email" />
        <RichTextEditor
          padded
          placeholder={question}
          pluginConfig={{ emojiEnabled: true, imageEnabled: false }}
          onChange={setMessage}
        />
        <SubmitButton phrase="submit" loading={loading} />
        <FormError error={error} />
      </form>
      <Link goBack>
        <Translate id="back_arrows" />
      </Link>
    </FormContainer>
  );
}
