export * from 'fe-constants/raffles';
