import './_fonts';
import { createRoot } from 'react-dom/client';
import { supportsSessionStorage, syncCookiesToLocalStorage } from './_helpers/auth';
import { forgetHeaders } from './_helpers/auth/storage';
import { isNative } from './native/isNative';
import Root from './Root';

function ready() {
  if (supportsSessionStorage()) forgetHeaders();
  syncCookiesToLocalStorage();
  const element = document.getElementById('app');
  if (element) createRoot(element).render(<Root />);
}

if (isNative()) document.addEventListener('deviceready', ready);
else if (document.readyState !== 'loading') ready();
else document.addEventListener('DOMContentLoaded', ready);
