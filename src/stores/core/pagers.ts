export const byId = ({ _id }: { _id: string }) => _id;
