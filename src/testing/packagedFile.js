module.exports = 'packaged-file'
