export * from 'fe-constants/proxies';
