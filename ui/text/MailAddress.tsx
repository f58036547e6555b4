/** An address that, too long for its line, breaks before its domain. */
export const MailAddress = ({ children: address }: { children: string }) => {
  const [name, ...domain] = address.split(/(?<=@)/);
  return (
    <>
      {name}
      <wbr />
      {domain}
    </>
  );
};
