import { EmailInBody } from './EmailInBody';
import { HelpDeskEmail } from './HelpDeskEmailBody';

interface FolderEmailProps {
  /** The type of the folder's form. */
  type?: string;
  /** The folder's email address. Each email to it becomes a post. */
  email: string;
  /** The help desk's own email address, which forwards to the folder's. */
  defaultInboundEmail?: string;
  confirmAction: (address: string) => void;
}

/** Shows the email address of a folder and, for a help desk, the one that forwards to it. */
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
