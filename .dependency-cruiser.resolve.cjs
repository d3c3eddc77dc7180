const { join } = require('node:path');

module.exports = {
	resolve: { alias: { '@': join(__dirname, 'src'), '@test': join(__dirname, 'test') } },
};
