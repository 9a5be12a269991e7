import { setCookie } from 'app/_helpers/auth';
import { getRestClient } from 'app/_helpers/restClient';
import { useRootContext } from 'app/Root/RootContext';
import { type FormEvent, useState } from 'react';

export default function LoginView() {
  const { setLoggedIn } = useRootContext();
  const [error, setError] = useState('');
  const submit = async (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const credentials = Object.fromEntries(new FormData(event.currentTarget));
    const answer = await getRestClient().post<{
      auth_info?: { session_key: string; shared_key: string };
      params?: { error_msg: string };
    }>('/login.json', credentials);
    if (!answer.auth_info) return setError(answer.params?.error_msg ?? '');
    setCookie('session_key', answer.auth_info.session_key);
    setCookie('shared_key', answer.auth_info.shared_key);
    setLoggedIn(true);
  };
  return (
    <form onSubmit={submit}>
      <input name="username" aria-label="Username" />
      <input name="password" type="password" aria-label="Password" />
      <button type="submit">Log In</button>
      {error}
    </form>
  );
}
