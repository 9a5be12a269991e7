import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { Button } from 'app/_components/FormElements/NewButton';
import { Input } from 'app/_components/FormElements/NewInput';
import { RichTextEditor } from 'app/_components/FormElements/RichTextEditor';
import { ToastVariant } from 'app/_components/ToastNotifications';
import { useRequestAccess } from 'app/graphql/hooks/session';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { type FormEvent, useState } from 'react';
import { useNavigate } from 'react-router';
import { loginRoutes } from '../loginRoutes';
import { useLoginToast } from '../useLoginToast';
import { FormContainer } from './FormContainer';
import { FormError } from './FormError';
import { Link } from './Link';
import { readFields } from './readFields';

/** For people who belong to none of the organisations yet. */
export default function AccessForm() {
  const { requestAccess, loading, error } = useRequestAccess();
  const [message, setMessage] = useState('');
  const showToast = useLoginToast();
  const navigate = useNavigate();
  const name = useTranslate({ id: 'name' });
  const email = useTranslate({ id: 'email' });
  const question = useTranslate({ id: 'how_can_we_help' });
  const thanks = useTranslate({ id: 'contact_you_shortly' });

  const onSubmit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const result = await requestAccess({ ...readFields(event, 'name', 'email'), message });
    void navigate(loginRoutes.login);
    if (result.success) showToast(thanks);
    else if (result.error) showToast(result.error.message, ToastVariant.error);
  };

  return (
    <FormContainer>
      <form onSubmit={(event) => void onSubmit(event)}>
        <Input padded required name="name" placeholder={name} />
        <Input padded required type="email" name="email" placeholder={email} />
        <RichTextEditor
          padded
          placeholder={question}
          pluginConfig={{ emojiEnabled: true, imageEnabled: false }}
          onChange={setMessage}
        />
        <Button
          padded
          text={<Translate id="submit" />}
          rightIcon={faChevronRight}
          loading={loading}
          disabled={loading}
        />
        <FormError error={error} />
      </form>
      <Link goBack>
        <Translate id="back_arrows" />
      </Link>
    </FormContainer>
  );
}
