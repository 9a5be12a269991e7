import { EmailInBody } from './EmailInBody';
import { HelpDeskEmail } from './HelpDeskEmailBody';

interface FolderEmailProps {
  /** Of the folder's form. */
  type?: string;
  /** Whatever is sent there becomes a post of the folder. */
  email: string;
  /** The help desk's own address, from which mail is forwarded to the folder's. */
  defaultInboundEmail?: string;
  confirmAction: (address: string) => void;
}

/** The address at which a folder takes mail; for a help desk, also the address that forwards to it. */
export function FolderEmailModalBody({
  type,
  email,
  defaultInboundEmail = '',
  confirmAction,
}: FolderEmailProps) {
  return type === 'help_desk' ? (
    <HelpDeskEmail email={email} defaultInboundEmail={defaultInboundEmail} onClick={confirmAction} />
  ) : (
    <EmailInBody email={email} />
  );
}
