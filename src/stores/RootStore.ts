export class RootStore {}
