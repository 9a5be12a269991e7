import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { SnackbarProvider as PushyToastHost, type SnackbarProviderProps } from 'notistack';
import { type ReactNode, useState } from 'react';
import { defaultContent } from './defaultContent';

const AUTO_HIDE = 5000;

const CONTENT = defaultContent();

/** A toast with this key darkens the page behind it. */
const BACKDROP_KEY = 'showBackdrop';

/** The library closes the oldest toast to make room, even one that shows a running upload. Here the new one waits. */
class ToastHost extends PushyToastHost {
  constructor(props: SnackbarProviderProps) {
    super(props);
    Object.assign(this, { handleDismissOldest: <State,>(state: State) => state });
  }
}

/** A queue of toasts: what stands below it reaches it with `useSnackbar`. */
export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [hasBackdrop, setBackdrop] = useState(false);
  return (
    <ToastHost
      maxSnack={10}
      anchorOrigin={{ vertical: 'top', horizontal: 'center' }}
      autoHideDuration={AUTO_HIDE}
      classes={{ containerRoot: 'toast-stack-root' }}
      content={CONTENT}
      onEnter={(_node, _isAppearing, key) => key === BACKDROP_KEY && setBackdrop(true)}
      onExited={() => setBackdrop(false)}
    >
      {children}
      {hasBackdrop && <StyledBackdrop />}
    </ToastHost>
  );
}

export const StyledBackdrop = styled.div`
  position: fixed;
  inset: 0;
  z-index: 1399;
  background: rgba(0, 0, 0, 0.5);
  animation: ${fadeIn} 0.2s;
`;
