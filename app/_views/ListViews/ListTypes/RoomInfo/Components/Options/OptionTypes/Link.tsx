import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import {
  OptionButton,
  type OptionProps,
} from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/OptionButton';
import { useNavigate } from 'react-router';

/** An option that links to a page or, if a plug-in has added it, runs the plug-in's callback. */
export function Link({ label, icon, href, callback }: OptionProps) {
  const navigate = useNavigate();
  const toastFailure = useFailureToast();
  const follow = async () => (href ? navigate(href) : callback?.());
  return <OptionButton label={label} icon={icon} onClick={() => void toastFailure(follow())} />;
}
