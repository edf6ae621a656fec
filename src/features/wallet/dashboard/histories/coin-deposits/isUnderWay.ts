const underWay = ['pending', 'ready', 'verifying', 'refunding', 'awaiting'];

export const isUnderWay = (status: string) => underWay.includes(status);
