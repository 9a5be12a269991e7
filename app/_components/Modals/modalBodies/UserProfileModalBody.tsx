import { UserSettings } from 'app/_components/Profile';

export default function UserProfileModalBody({ userId }: { userId: number }) {
  return <UserSettings userId={userId} />;
}
