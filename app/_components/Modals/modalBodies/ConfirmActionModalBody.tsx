export default function ConfirmActionModalBody({ message }: { message: string }) {
  return <p>{message}</p>;
}
