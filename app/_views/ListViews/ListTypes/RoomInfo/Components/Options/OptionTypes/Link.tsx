import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import {
  OptionButton,
  type OptionProps,
} from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/OptionButton';
import { useNavigate } from 'react-router';

/** An option that leads to a page, or that a plug-in has added with an action of its own. */
export function Link({ label, icon, href, callback }: OptionProps) {
  const navigate = useNavigate();
  const toastFailure = useFailureToast();
  const follow = async () => (href ? navigate(href) : callback?.());
  return <OptionButton label={label} icon={icon} onClick={() => void toastFailure(follow())} />;
}
